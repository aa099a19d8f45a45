/*
 * Gives a new demon the scaled param2, while one already held is modified with param3.
 */
namespace ZarnGame;

public class GodDemonCard() : DemonCardBase(EGodType.Demon)
{
    protected override List<float> GetReinforcement() => [(int)cardLevelExcel!.param3];

    public override GodBuffBase MakeSpirit(int casterIndex) =>
        new GodDemonBuff(casterIndex, 0, GetArea(), Scaled(cardLevelExcel!.param2));
}
