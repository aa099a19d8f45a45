/*
 * Deals a hand through PlayCardScene and aims its cards in turn, pressing the control area's next
 * button after the first two. The steps build on each other, since each swap needs the card that
 * an earlier step left chosen.
 */
namespace ZarnGame.Client;

/// <summary>Before a card is used, the board shows what it would do.</summary>
public sealed class CardPreviewScene : Scene
{
    private const int BoxingBell = 201;
    private const int LoadedDie = 203;
    private const int RaceCar = 236;

    protected override void Build()
    {
        PlayCardScene.StartWith(Canvas, BoxingBell, LoadedDie, RaceCar, BoxingBell);
        Step("punch", static () => PlayCardScene.Choose(BoxingBell));
        Step("what it hits", static () => Panel.bottomArea.OnClick_CardControlArea_Next());
        Step("drive", static () => Instead(RaceCar));
        Step("how far", static () => Panel.bottomArea.OnClick_CardControlArea_Next());
        Step("next throw", static () => Instead(LoadedDie));
    }

    private static BattleInputPanel1 Panel => Screens.GetPanel<BattleInputPanel1>();

    /// <summary>
    /// Cancels the card being aimed first, so currentCard must be set. If the hand lacks the new
    /// card, Choose returns without aiming anything.
    /// </summary>
    private static void Instead(int card)
    {
        Panel.Callback_CancelCard(Panel.bottomArea.currentCard!);
        PlayCardScene.Choose(card);
    }
}
