/*
 * Passes each buff it is asked about to GodBuffBase.Lengthen with the extra rounds from param1;
 * Lengthen decides whether it is replaced and by what.
 */
namespace ZarnGame;

/// <summary>Good spirits stay longer with the holder.</summary>
public class OldFarrow_PassiveBuff(CardLevelExcelEntity levelRow) : CharacterPassiveBuffBase(levelRow)
{
    private readonly int bonusGodBuffRound = (int)levelRow.param1;

    public override bool CheckToReplaceBuff(AbilityBuffBase buff, out AbilityBuffBase outputBuff) =>
        GodBuffBase.Lengthen(buff, bonusGodBuffRound, out outputBuff);
}
