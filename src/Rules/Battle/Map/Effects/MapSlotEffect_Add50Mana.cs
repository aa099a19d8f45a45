/*
 * Gives 50 mana on a stop, none when passed through.
 */
using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class MapSlotEffect_Add50Mana() : MapSlotEffect_AddManaBase(50);
