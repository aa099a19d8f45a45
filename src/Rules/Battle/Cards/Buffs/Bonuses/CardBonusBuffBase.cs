namespace ZarnGame;

/// <summary>A bonus tied to one card.</summary>
public abstract class CardBonusBuffBase(SingleBattleStartingBuffDBEntity startGameBuff, int indexList)
    : VariableAbilityBuffBase(startGameBuff, indexList)
{
    protected readonly int desireCardID = startGameBuff.intParamList[indexList];
    protected readonly int value = startGameBuff.intParam;

    /// <summary>Whether it is that card, or the card that the holder's buffs turn it into.</summary>
    protected bool IsMeant(AbstractZarnCardBase card, PlayerBase player)
    {
        if (card.cardBaseExcel is not { } row) return false;
        return row.id == desireCardID || (player.buffCarrier.CheckToChangeCard(desireCardID, out int changed) && row.id == changed);
    }

    protected bool HasBrought(PlayerBase player) => player.cardControl.originCardList.Exists(card => IsMeant(card, player));

    /// <summary>In battle it is too late to bring the card.</summary>
    public override bool ShowBuffOnUI() => base.ShowBuffOnUI() && HasBrought(buffCarrier.ownerPlayer);

    public override int GetIconImageParam() => desireCardID;

    public override bool GetBuffIsActive(DeckDBEntity? deck) => deck != null && deck.GetCardsList().Exists(card => card.CardId == desireCardID);

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => RowText(CardName, value);

    protected string CardName => BaseCardExcelManager.Instance.GetDataByID(desireCardID)?.cardName ?? "";
}
