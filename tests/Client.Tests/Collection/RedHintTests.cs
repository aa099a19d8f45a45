/*
 * Checks when a hero card raises the red hint in the collection. The constructor clears the hints
 * that a fresh account starts with, so each test begins from silence and sets its own cause
 * through the player's data. HasHint then asks the client for the verdict on that one hero.
 */
using Morvia.Game.EntityData;

namespace ZarnGame;

public sealed class RedHintTests : IDisposable
{
    private const int Hero = 1011;

    private readonly TestGame game = new();
    private readonly TestPlayer ann;

    public RedHintTests()
    {
        ann = game.LogIn();
        ann.Change(data =>
        {
            data.playerCard![Hero].IsNew = false;
            // A level of 99 counts as seen already, so the level-up hint stays quiet until a test
            // sets it back to 0.
            data.playerCard[Hero].lastLvSeenCanLevelUpHint = 99;
        });
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void EachReasonRaisesTheHintUntilItIsDealtWith()
    {
        Assert.False(HasHint());
        // Each pair is a cause and its remedy: level 3 raises the hint, and noting (Hero, 3) as
        // received ends it.
        Check(data => data.playerCard![Hero].CardLevel = 3, data => (data.receivedLevelCardRewardSet ??= []).Add((Hero, 3)));
        Check(data => data.playerCard![Hero].TotalUseTime = 10, data => (data.receivedCardExpertPointRewardSet ??= []).Add((Hero, 10)));
        Check(
            data => (data.ownedCharSkin ??= [])[Hero] = new() { ["Any"] = new PlayerOwnedCharSkinDBEntity { IsNew = true } },
            data => data.ownedCharSkin![Hero]["Any"].IsNew = false);

        void Check(Action<PlayerData> cause, Action<PlayerData> dealWith)
        {
            ann.Change(cause);
            Assert.True(HasHint());
            Assert.False(ann.Read(() => NewCardDeckPanel.ShouldShowCharCardRedHint(EDeckType.Night)));
            ann.Change(dealWith);
            Assert.False(HasHint());
        }
    }

    [Fact]
    public void AHeroLooksReadyForTheNextLevelOnlyOnceThePlayersLevelAllowsIt()
    {
        ann.Change(data =>
        {
            data.playerCard![Hero].CardPiece = 20;
            data.playerCard[Hero].lastLvSeenCanLevelUpHint = 0;
            data.playerDBEntity!.AccountSoul = 200;
            data.playerDBEntity.AccountLevel = 1;
        });
        ann.Do(() => CardInfoPopups.Open(Hero));
        var popup = ann.WaitFor<CharCardInfoPanel>();
        Assert.Equal((false, false), (HasHint(), popup.charBar.canLevelUp));

        // The popup stays open, so its bar must follow the change by itself.
        ann.Change(static data => data.playerDBEntity!.AccountLevel = 2);
        Assert.Equal((true, true), (HasHint(), popup.charBar.canLevelUp));
    }

    private bool HasHint() => ann.Read(() => CardUtility.CheckSingleCardShowRedAlert(Hero));
}
