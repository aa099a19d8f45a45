/*
 * Says what an NPCNotifyDA signals; a bomb throw sends Special first and TurnStart last.
 */
namespace ZarnGame;

public enum ENPCNotifyType
{
    TurnStart = 0,
    Special = 1,
}
