/*
 * Lays out four views of one sample card in a row, 340 units apart: both general cards, then both
 * use cards. The step "unaffordable" greys only the general ones.
 */
using Engine;

namespace ZarnGame.Battle;

/// <summary>The card views that have two looks: a card for any screen, and the card that a rival plays.</summary>
public sealed class CardFacesScene : BattleScreenScene
{
    private const int Missile = 2;

    protected override void BuildScreens()
    {
        var player = SamplePlayers.At(0);
        var card = player.GetPlayerCardByID(Missile)!;
        // Without it, BattleUseCardNew would show cost 0, since CardInfoDisplay asks GetCost only
        // for cards from the deck.
        card.isFromDeck = true;

        var older = Make<GeneralCard>(-510);
        older.InitBasicImage(card.cardBaseExcel!);
        older.InitDecoration(Missile, 1, showCardFuncTypeIcon: true, showName: true, showLevel: true, showCost: true);
        var newer = Make<GeneralCardNew>(-170);
        newer.SetUpDisply(NextGenerationBattleCard.InfoOf(card, player));
        newer.SetGray(false);
        Make<BattleUseCard>(170).SetData(player, card, EBattleCard1Type.Animation);
        Make<BattleUseCardNew>(510).SetData(player, card, EBattleCard1Type.Animation);

        Step("unaffordable", () =>
        {
            older.SetGray(true);
            newer.SetGray(true);
        });
    }

    /// <summary>
    /// The template must bear the type's name and hold that component, or the scene fails here.
    /// </summary>
    private T Make<T>(float x) where T : Component
    {
        var view = StaticDataGetter.Templates.Instantiate(typeof(T).Name, Canvas.Transform)!.GetComponent<T>()!;
        view.Transform.LocalPosition = new(x, 0, 0);
        return view;
    }
}
