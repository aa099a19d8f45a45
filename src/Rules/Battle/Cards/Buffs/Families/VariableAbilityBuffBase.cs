namespace ZarnGame;

/// <summary>A bonus that an event battle or a deck brings, described by a row of the special buff table.</summary>
public abstract class VariableAbilityBuffBase(SingleBattleStartingBuffDBEntity startingBuff, int indexList) : AbilityBuffBase
{
    protected readonly SingleBattleStartingBuffDBEntity startingBuff = startingBuff;
    /// <summary>The buff's place in the record's list of numbers.</summary>
    protected readonly int indexList = indexList;

    public SpecialGeneralBuffExcelEntity? excel = SpecialGeneralBuffExcelManager.Instance.GetDataByID(startingBuff.specialGeneralBuffId);

    public override bool OneIconBuff => false;

    protected override string Template => excel?.buffDesc ?? "";

    public override bool ShowBuffOnUI() => excel?.showOnUI ?? base.ShowBuffOnUI();

    public override BuffIconExcelEntity? GetBuffIconExcel() =>
        excel == null ? null : BuffIconExcelManager.Instance.GetDataByID(excel.buffIconId);

    /// <summary>For the event screens.</summary>
    public string GetDescFormOutSideOfGame() => GetRealDesc(null, null);

    /// <summary>Whether the bonus applies to a deck.</summary>
    public virtual bool GetBuffIsActive(DeckDBEntity? deck) => true;
}
