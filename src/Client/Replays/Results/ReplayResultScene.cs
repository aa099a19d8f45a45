/*
 * Presents the replay result popups with sample records, one step for each case. The steps adjust
 * their source before they call Show, because Init reads mode, rows and stage straight away. Show
 * clears the open popups, plays the source through to get the final model, and opens the popup
 * only after Init.
 */
namespace ZarnGame.Client;

/// <summary>The results of replays: at the end of one, and outside a battle.</summary>
public sealed class ReplayResultScene : InterfaceScene
{
    protected override void BuildScreens()
    {
        Show<ReplayResultPopup>(SampleReplays.Source(seed: 2));
        Step("Four players", () => Show<ReplayResultPopup>(SampleReplays.Source(seed: 3, players: 4)));
        Step("Draw in a boss fight", () =>
        {
            var source = SampleReplays.Source(seed: 4);
            source.completeReplay.recordBase.gameMode = EGameMode.GuildBossFight;
            foreach (var row in source.completeReplay.players.Values)
            {
                row.isWin = false;
                // With no rating above 0 in any row, SetData_Replay takes the battle for an
                // unrated one.
                row.afterELO = 0;
            }
            Show<GuildBossFightBattleReplayResultPopup>(source);
        });
        Step("Territory battle", () =>
        {
            // The copy made by "with" still refers to the same complete replay, so the mode set
            // below reaches the popup.
            var source = SampleReplays.Source(seed: 2) with { territoryStage = new(0, TerritoryStageExcelManager.Instance.GetList()[0].stageId) };
            source.completeReplay.recordBase.gameMode = EGameMode.UnionTerritoryFight;
            Show<TerritoryReplayResultPopup>(source);
        });
        Step("Outside", () =>
        {
            Manager.ClearPopUp();
            var entry = SampleReplays.Entry(seed: 2);
            // As after a fair fight, which adds a ninth card.
            var card = entry.cards.FindLast(static card => card is { recordPlayerIndex: 0, recordType: EBattleRecordCardType.Deck })!;
            // Repeats the last deck card of player 0 one index higher, so that the two don't claim
            // the same place.
            entry.cards.Add(new() { cardId = card.cardId, cardLevel = card.cardLevel, recordType = card.recordType, cardIndex = card.cardIndex + 1 });
            Manager.PopupDirectly<ReplayResultOutsidePopup>()!.Init(entry);
        });
        Step("Plain choice", () =>
        {
            Manager.ClearPopUp();
            Manager.PopupDirectly<ReplayGameoverPopup>();
        });
    }

    private void Show<T>(ReplaySource source) where T : ReplayResultPopup
    {
        Manager.ClearPopUp();
        Manager.GetPopup<T>().Init(source, source.QuickToEnd()!);
        Manager.PopupDirectly<T>();
    }
}
