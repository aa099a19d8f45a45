/*
 * Holds a preset dice value and describes it, with the total steps when the player has several
 * dice: value 4 on 2 dice gives 8.
 */
namespace ZarnGame;

/// <summary>A face that the player's next throw will show.</summary>
public class DiceBuff(int diceValue) : BuffBase
{
    /// <summary>
    /// A negative argument becomes 0, and the methods read this field, not the raw argument.
    /// </summary>
    public readonly int diceValue = Math.Max(0, diceValue);

    private BuffExcelEntity? buffExcelEntity => BuffExcelManager.Instance.GetDataByID(name);

    /// <summary>Each of the player's dice shows the value.</summary>
    public int StepsOf(PlayerBase player) => diceValue * player.buffCarrier.GetTotalDiceCount();

    /// <summary>
    /// Without a player the pattern fails, and the text for a single die is used.
    /// </summary>
    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) => player?.buffCarrier.GetTotalDiceCount() is > 1 and var dice
        ? string.Format(Localizer.GetLocalization("BattleBuffDesc", "DiceBuffOnAll"), diceValue, dice, StepsOf(player))
        : string.Format(buffExcelEntity?.buffDesc ?? "", diceValue);

    public override int GetIconImageParam() => diceValue;

    public override BuffIconExcelEntity? GetBuffIconExcel() =>
        buffExcelEntity is { } row ? BuffIconExcelManager.Instance.GetDataByID(row.buffIconId) : null;
}
