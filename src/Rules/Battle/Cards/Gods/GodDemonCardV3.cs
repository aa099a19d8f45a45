/*
 * Reinforces a held demon with two values, param1 and param3; a new one gets param1 and scaled
 * param2.
 */
namespace ZarnGame;

public class GodDemonCardV3() : DemonCardBase(EGodType.DemonV3)
{
    protected override List<float> GetReinforcement() => [(int)cardLevelExcel!.param1, (int)cardLevelExcel.param3];

    public override GodBuffBase MakeSpirit(int casterIndex) =>
        new GodDemonBuffV3(casterIndex, (int)cardLevelExcel!.param1, Scaled(cardLevelExcel.param2));
}
