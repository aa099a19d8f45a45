namespace ZarnGame;

// How a buff is shown.
public abstract partial class AbilityBuffBase
{
    public virtual bool OneIconBuff => true;

    public virtual bool ShouldShowSubNumber => false;

    public virtual int GetSubNumber => 0;

    public virtual bool ShowBuffOnUI() => basicBuffExcel?.showOnUI ?? false;

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => basicBuffExcel?.buffDesc ?? "";

    public override BuffIconExcelEntity? GetBuffIconExcel() =>
        basicBuffExcel == null ? null : BuffIconExcelManager.Instance.GetDataByID(basicBuffExcel.buffIconId);

    public override string ToString()
    {
        string count = mBuffSustainRule == EBuffSustainRule.Infinity ? "infinity" : roundCount.ToString();
        return $"Buff = {name}, ID = {buffId}, turn count = {count}, Type = {buffType}";
    }
}
