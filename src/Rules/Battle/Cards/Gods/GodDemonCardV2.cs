/*
 * Uses param1 both for a new demon and to reinforce one already held.
 */
namespace ZarnGame;

public class GodDemonCardV2() : DemonCardBase(EGodType.DemonV2)
{
    protected override List<float> GetReinforcement() => [(int)cardLevelExcel!.param1];

    public override GodBuffBase MakeSpirit(int casterIndex) =>
        new GodDemonBuffV2(casterIndex, (int)cardLevelExcel!.param1, Scaled(cardLevelExcel.param2));
}
