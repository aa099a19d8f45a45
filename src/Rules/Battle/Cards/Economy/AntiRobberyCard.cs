/*
 * Lays an AntiRobberyBuff as a secret, under the type given to SecretCardBase.
 */
namespace ZarnGame;

public class AntiRobberyCard() : SecretCardBase(EBuffType.AntiRobbery)
{
    protected override AbilityBuffBase NewSecret() => new AntiRobberyBuff();
}
