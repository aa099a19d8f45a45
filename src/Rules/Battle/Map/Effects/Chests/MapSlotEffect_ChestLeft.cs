/*
 * Marks a passing player with ChestLeftBuff, or opens a ChestRightBuff holder's chest.
 */
using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class MapSlotEffect_ChestLeft() : MapSlotEffectChestBase(MapSlotChestType.ChestLeft);
