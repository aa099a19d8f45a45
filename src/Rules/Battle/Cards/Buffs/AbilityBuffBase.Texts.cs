/*
 * Supplies a buff's default text, icon and display flags from its table row, for subclasses to
 * override. Without a row the text is empty, there is no icon and the buff stays off the UI.
 */
namespace ZarnGame;

// How a buff is shown.
public abstract partial class AbilityBuffBase
{
    public virtual bool OneIconBuff => true;

    public virtual bool ShouldShowSubNumber => false;

    public virtual int GetSubNumber => 0;

    public virtual bool ShowBuffOnUI() => basicBuffExcel?.showOnUI ?? false;

    /// <summary>The text of its row, without numbers.</summary>
    protected virtual string Template => basicBuffExcel?.buffDesc ?? "";

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => Template;

    /// <summary>The row's text with its numbers.</summary>
    protected string RowText(params object[] numbers) => string.Format(Template, numbers);

    /// <summary>
    /// Zero counts as positive: 0 gives +0 and 5 gives +5, while -5 brings its own minus.
    /// </summary>
    protected static string Signed(float value) => value >= 0 ? $"+{value}" : $"{value}";

    public override BuffIconExcelEntity? GetBuffIconExcel() =>
        basicBuffExcel == null ? null : BuffIconExcelManager.Instance.GetDataByID(basicBuffExcel.buffIconId);

    public override string ToString()
    {
        // An endless buff shows no number, since TurnCountDown doesn't lower its roundCount.
        var count = mBuffSustainRule == EBuffSustainRule.Infinity ? "infinity" : roundCount.ToString();
        return $"Buff = {name}, ID = {buffId}, turn count = {count}, Type = {buffType}";
    }
}
