/*
 * Passes the base damage through Scaled; the life bonus is added unscaled.
 */
namespace ZarnGame;

public class Harrowdel_MissileCard() : HarrowdelBlastCardBase("BasicMissile", TriggerEvent.SmallBoom)
{
    protected override int GetDamage() => Scaled(cardLevelExcel!.param1);
}
