namespace ZarnGame;

/// <summary>Bombs reach further for less damage, and certain cards add to the attack.</summary>
public class Tomaki_PassiveBuff(CardLevelExcelEntity levelRow) : CardAttackPassiveBase<TomakiAttackBuff>(levelRow)
{
    private readonly int bomb_modify_distance = (int)levelRow.param3;
    private readonly float bomb_decreased_damage_ratio = levelRow.param4 / 100;

    public override void CheckAndModifyNPCByBuff(NPCBase npc)
    {
        if (npc is not BasicBombNPC bomb) return;
        bomb.distanceStruct.range += bomb_modify_distance;
        bomb.damageData.originValue = (int)(bomb_decreased_damage_ratio * bomb.damageData.originValue);
    }
}
