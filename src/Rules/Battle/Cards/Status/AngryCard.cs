/*
 * Sets an AngrySecretBuff built from param1 and param2, both cut to whole numbers.
 */
namespace ZarnGame;

public class AngryCard() : SecretCardBase(EBuffType.AngrySecret)
{
    protected override AbilityBuffBase NewSecret() => new AngrySecretBuff((int)cardLevelExcel!.param1, (int)cardLevelExcel.param2);
}
