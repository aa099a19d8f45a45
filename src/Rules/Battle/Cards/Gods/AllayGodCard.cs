/*
 * Lays an AllayGodBuff as the secret, without any level parameters.
 */
namespace ZarnGame;

public class AllayGodCard() : SecretCardBase(EBuffType.AllayGod)
{
    protected override AbilityBuffBase NewSecret() => new AllayGodBuff();
}
