/*
 * Secret card whose hidden buff is a ReflectDamageBuff built from param1.
 */
namespace ZarnGame;

public class RevengeCard() : SecretCardBase(EBuffType.Revenge)
{
    protected override AbilityBuffBase NewSecret() => new ReflectDamageBuff((int)cardLevelExcel!.param1);
}
