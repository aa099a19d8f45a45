/*
 * Gives ManaAdjustBuffBase a schedule with a single entry, target round to mana, and keeps both
 * numbers for the text and the icon.
 */
namespace ZarnGame;

/// <summary>Pays once, in one round.</summary>
public class TargetTurnManaBuff(int targetTurn, int gainMana) : ManaAdjustBuffBase(new Dictionary<int, int> { [targetTurn] = gainMana })
{
    public readonly int targetTurn = targetTurn;
    public readonly int gainMana = gainMana;

    public override string GetRealDesc(PlayerBase? player, BattleModel? dataModel) =>
        string.Format(base.GetRealDesc(player, dataModel), targetTurn, gainMana);

    // The round is part of the image name: a target round of 5 asks for BLUE_5.
    public override BuffIconExcelEntity GetBuffIconExcel() =>
        new() { botIconType = EBuffIconType.ConstImage, botIconStringParam = $"BLUE_{targetTurn}", topIconType = EBuffIconType.None };
}
