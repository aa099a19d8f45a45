namespace ZarnGame;

/// <summary>Names a card that an event bans. It reacts to nothing: the event's deck check applies the ban.</summary>
public class BanCardClass(SingleBattleStartingBuffDBEntity startingBuff, int indexList)
    : VariableAbilityBuffBase(startingBuff, indexList)
{
    public readonly int banCardID = startingBuff.intParamList[indexList];

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) =>
        RowText(BaseCardExcelManager.Instance.GetDataByID(banCardID)?.cardName ?? "");

    public override int GetIconImageParam() => banCardID;

    public override bool GetBuffIsActive(DeckDBEntity? deck) =>
        deck != null && deck.GetCardsList().Exists(card => card.CardId == banCardID);
}
