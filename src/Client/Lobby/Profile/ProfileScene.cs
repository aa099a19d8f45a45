/*
 * Steps through one's own profile, its three editors and two profiles filled by hand. The order
 * matters, since from the introduction step on, each editor that a step opened is closed by the
 * next.
 */
namespace ZarnGame.Client;

/// <summary>A veteran's own profile with its three editors, and the same as others see it.</summary>
public sealed class ProfileScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        LogIn(AccountStage.Veteran);
        var player = Player;
        PlayerInfoPanel.OpenOwn();
        var profile = Manager.GetPopup<PlayerInfoPanel>();
        Step("name", profile.Onclick_ChangeName);
        Step("introduction", () => Manager.ClosePopupDirectly<ChangeNamePanel>(profile.Onclick_ChangeSelfIntroduction));
        Step("portrait", () => Manager.ClosePopupDirectly<ChangeSelfIntroductionPanel>(profile.Onclick_ChangePortrait));
        Step("a newcomer", () =>
        {
            Manager.ClosePopupDirectly<ChangePortraitPanel>();
            // The null deck brings up the "no data" state, and null medals count as none.
            profile.SetData(new() { AccountName = "Juniper", AccountLevel = 1, PortraitID = 1021 }, null, player.playerCard, null, isSelf: false, null);
        });
        Step("after a fair fight", () =>
        {
            var deck = new DeckDBEntity(player.playerDeck!.Values.First());
            // Repeats the first card: a deck of eight becomes nine, which makes
            // PlayerInfoBattleDeck change from four columns to five.
            deck.StoreCardList([.. deck.GetCardsList(), deck.GetCardsList()[0]]);
            profile.SetData(player.playerDBEntity!, new(deck), player.playerCard, null, isSelf: true, null);
        });
    }
}
