/*
 * Puts sample commands to the shared UICardUseCommandViewer, one per step: a plain confirmation, a
 * warning, a choice among four players and a choice of number. Ask resets the viewer, fills in the
 * card at its lowest level, shows the viewer and hands it the command. The answers are not read.
 */
namespace ZarnGame.Battle;

/// <summary>The last questions before a card is used.</summary>
public sealed class CardCommandScene : BattleScreenScene
{
    private const int LoadedDie = 203;

    protected override void BuildScreens()
    {
        Ask(new UICardConfirmCommand { CardName = "Loaded Die" });
        Step("warning", () => Ask(new UICardConfirmCommand { CardName = "Loaded Die", IsNeedAlert = true }));
        Step("player", () =>
        {
            var dice = new UICardDiceCommand { UseableNumbers = [1, 2, 3, 4] };
            dice.AvaliblePlayers.AddRange(Enumerable.Range(0, 4).Select(SamplePlayers.At));
            Ask(dice);
        });
        Step("number", () =>
        {
            // With a single candidate, UIBattleCardTargetCommand fills in the player without
            // asking.
            var dice = new UICardDiceCommand { UseableNumbers = [1, 2, 3, 4, 5, 6] };
            dice.AvaliblePlayers.Add(SamplePlayers.At(1));
            Ask(dice);
        });
    }

    private static async void Ask(IUICardCommand command)
    {
        var viewer = (await UICardUseCommandViewer.GetInstance())!;
        // The viewer is shared, so a question from an earlier step may still be pending; hiding
        // drops it before the card changes.
        await viewer.SetState(UICardUseCommandViewer.UICommandState.Hide);
        var card = CardDataParser.Instance.MakeCard(LoadedDie);
        card.cardLevelExcel = CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(LoadedDie);
        await viewer.SetConfirmCardDisplay(
            new CardInfoBattle { CardId = LoadedDie, CardLevel = card.cardLevelExcel!.cardLevel, Card = card, Player = SamplePlayers.At(0) });
        await viewer.SetState(UICardUseCommandViewer.UICommandState.Show);
        await viewer.HandleCommand(command);
    }
}
