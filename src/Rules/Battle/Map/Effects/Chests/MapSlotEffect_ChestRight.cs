/*
 * Marks a passing player with ChestRightBuff, or opens a ChestLeftBuff holder's chest.
 */
using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class MapSlotEffect_ChestRight() : MapSlotEffectChestBase(MapSlotChestType.ChestRight);
