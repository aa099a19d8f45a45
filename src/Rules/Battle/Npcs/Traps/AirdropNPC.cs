/*
 * Gives copies of one card to each player who moves through, and stays in place afterwards. The
 * constructor reads the card to give, the number of copies and the lifetime from the level row of
 * the card it is built with. OnTurnStart leaves the lifetime to CountDownOrClear.
 */
namespace ZarnGame;

/// <summary>Hands cards to everybody who passes while it lasts.</summary>
public class AirdropNPC : NPCBase
{
    public int getCardsCount;
    public int getCardId;
    public int getCardLv;
    public string getCardName = "";

    public AirdropNPC(int cardId, int cardLevel)
    {
        // An unknown card or level leaves the count at 0, so a passing player then gets just the
        // effect.
        if (BaseCardExcelManager.Instance.GetDataByID(cardId) == null) return;
        if (CardLevelExcelManager.Instance.GetDataBy_CardID_Level(cardId, cardLevel) is not { } numbers) return;
        getCardsCount = (int)numbers.param1;
        aliveTurns = (int)numbers.param2;
        getCardId = (int)numbers.param3;
        // Takes the higher of the source card's level and the level found for the given card: 1
        // and 3 give 3. A missing row counts as 0.
        getCardLv = Math.Max(cardLevel, CardLevelExcelManager.Instance.GetDataBy_CardID_WithLeastLevel(getCardId)?.cardLevel ?? 0);
        getCardName = BaseCardExcelManager.Instance.GetDataByID(getCardId)?.cardName ?? "";
    }

    public override ENPCType npcType => ENPCType.Airdrop;

    public override List<DisplayActionBase>? OnTurnStart(MapGridSlot currentSlot, BattleModel model, int ownerPlayerId) =>
        CountDownOrClear(currentSlot, model, ownerPlayerId);

    public override List<DisplayActionBase>? OnPlayerMoveThrough(PlayerBase player, BattleModel model)
    {
        var actions = new List<DisplayActionBase>();
        if (getCardsCount > 0) actions.Add(new NPCNotifyDA(npcID, this, ENPCNotifyType.Special, withTrigger: true));
        actions.Add(player.currentSlot!.ShowEffect("GetBuffEffect"));
        // Each copy is an action of its own, so a count of 3 adds three gains.
        for (var i = 0; i < getCardsCount; i++)
            actions.Add(new GainOneCardDA(
                player.playerIndex, getCardId, getCardLv, ECardGetType.NPC, targetIndex: -1, canGetMoreCards: true, closeAnimation: false));
        return actions;
    }

    public override string GetRealDesc(string template) => string.Format(template, aliveTurns, getCardsCount, getCardName);
}
