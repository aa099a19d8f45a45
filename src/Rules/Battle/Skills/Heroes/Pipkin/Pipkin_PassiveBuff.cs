namespace ZarnGame;

/// <summary>A player with a demon spirit takes damage when hitting the holder.</summary>
public class Pipkin_PassiveBuff(CardLevelExcelEntity levelRow) : CharacterPassiveBuffBase(levelRow)
{
    private static readonly HashSet<Type> Demons =
        [typeof(GodDemonBuff), typeof(GodDemonPlusBuff), typeof(GodSuperDemonBuff), typeof(GodDemonBuffV2), typeof(GodDemonBuffV3)];

    public static bool IsGodDemon(AbilityBuffBase buff) => Demons.Contains(buff.GetType());

    public override List<DisplayActionBase>? OnTakeDamage(PlayerBase player, DamageData damage, BattleModel model)
    {
        // Neither reflected damage nor a demon's bite is the attacker's hit. Two holders whose demons bite back would otherwise never end.
        if (damage is not { damageType: EDamageType.NormalDamage, damageSource: not EDamageSourceType.Demon }) return [];
        if (damage.casterIndex == player.playerIndex) return [];
        if (model.getPlayer(damage.casterIndex) is not { } attacker || !attacker.buffCarrier.buffDictionary.Values.Any(IsGodDemon)) return [];
        return
        [
            GoesOff(player),
            new ReceiveDamageDA(attacker.playerIndex, new DamageData(EDamageSourceType.CharacterSkill)
            {
                damageType = EDamageType.ReflectDamage, originValue = (int)(passiveCardLevel.param1 * damage.getFinalValue() / 100),
                canBeAmplifie = false, canBeDefense = false, casterIndex = player.playerIndex,
            }),
        ];
    }
}
