namespace ZarnGame;

/// <summary>A face that the player's next throw will show.</summary>
public class DiceBuff(int diceValue) : BuffBase
{
    public readonly int diceValue = Math.Max(0, diceValue);

    private BuffExcelEntity? buffExcelEntity => BuffExcelManager.Instance.GetDataByID(name);

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) =>
        string.Format(buffExcelEntity?.buffDesc ?? "", diceValue);

    public override int GetIconImageParam() => diceValue;

    public override BuffIconExcelEntity? GetBuffIconExcel() =>
        buffExcelEntity is { } row ? BuffIconExcelManager.Instance.GetDataByID(row.buffIconId) : null;
}
