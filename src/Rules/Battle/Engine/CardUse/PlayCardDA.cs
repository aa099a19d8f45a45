/*
 * Moves a used card out of its pile, charges mana where the game rules ask for it, and reports the
 * use to missions and logs. UseCardPIAction puts it at the head of its action list, so the card is
 * gone before its own effects are applied. Execute runs on the data model and later on the runtime
 * model; Undo returns the card and the mana, using the cost that Execute stored.
 */
using System.Globalization;

namespace ZarnGame;

/// <summary>Takes the card from its pile and pays for it.</summary>
public class PlayCardDA : DisplayActionBase
{
    public UsingCardInput input;
    public int playerIndex;
    public AbstractZarnCardBase playCard;
    /// <summary>
    /// Stays 0 when nothing was charged, so Undo then gives back nothing.
    /// </summary>
    public int storedManaCost;

    public PlayCardDA(UsingCardInput input, AbstractZarnCardBase playCard)
    {
        this.input = input;
        this.playCard = playCard;
        playerIndex = input.casterIndex;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var player = this.FindPlayer(model, playerIndex);
        // The pattern skips a card without a table row as well as one with a negative id.
        if (input.isFromDeck && playCard.cardBaseExcel is { id: >= 0 } shown) player.HasPlayedCardFromDeckIndex.Add(shown.id);
        player.GiveUpCard(input.controlIndex, !playCard.isFromDeck, ECardEnterDiscardReason.Play, model.turnCount);

        // A cost of 3 changes the mana by -3 here and by +3 in Undo.
        if (GameDefinitions.Instance.MANA_COST_AT_PLAY_CARD && playCard.isFromDeck)
        {
            storedManaCost = playCard.GetCost();
            player.ModifyMana(-storedManaCost);
            model.Log(ELogType.PointsSpent, playerIndex, storedManaCost);
        }
        Report(model, player);
    }

    private void Report(BattleModel model, PlayerBase player)
    {
        // Making the texts costs more than the rest of the action, and only one of the two models has a listener.
        if (model.OnAddMissionProgress != null && playCard.cardBaseExcel is { } played)
        {
            // Missions count the original's id and rarity; a card without an original counts as
            // itself.
            var row = BaseCardExcelManager.Instance.OriginalOf(played.id) ?? played;
            model.AddMissionProgress(playerIndex, EMissionRuleType.UseCard_Special, 1, row.id.ToString(CultureInfo.InvariantCulture));
            model.AddMissionProgress(playerIndex, EMissionRuleType.UseCard_Any, 1, "None");
            model.AddMissionProgress(playerIndex, EMissionRuleType.UseCard_WithRarity, 1, row.rarityType.ToString());
        }
        model.Log(ELogType.CardsUsed, playerIndex, 1);
        // The lookup below needs the row's id, so a card without a row earns no points.
        if (!playCard.isFromDeck || playCard.cardBaseExcel == null) return;
        player.buffCarrier.CheckCardHasOriginVersion(playCard.cardBaseExcel.id, out int originId);
        model.Log(ELogType.ExpertPointGet, originId, playerIndex, 1);
    }

    public override void Undo(BattleModel model)
    {
        var player = model.players[playerIndex];
        player.TakeCardBack(playCard, !playCard.isFromDeck);
        player.ModifyMana(storedManaCost);
    }

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, card = {playCard}]";

    public override List<BattleHistory> GetDAHistorys() =>
    [
        new BattleHistory
        {
            casterIndex = playerIndex, showCaster = true, use_card = playCard, slot_x = input.targetSlot.x,
            slot_y = input.targetSlot.y, DAname = GetType().Name,
        },
    ];
}
