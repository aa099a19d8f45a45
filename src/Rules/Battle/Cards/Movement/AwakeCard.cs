/*
 * Lays an AwakeBuff as the secret, without any level parameters.
 */
namespace ZarnGame;

public class AwakeCard() : SecretCardBase(EBuffType.Awake)
{
    protected override AbilityBuffBase NewSecret() => new AwakeBuff();
}
