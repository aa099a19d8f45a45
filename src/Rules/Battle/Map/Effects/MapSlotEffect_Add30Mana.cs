/*
 * Gives 30 mana on a stop, none when passed through.
 */
using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class MapSlotEffect_Add30Mana() : MapSlotEffect_AddManaBase(30);
