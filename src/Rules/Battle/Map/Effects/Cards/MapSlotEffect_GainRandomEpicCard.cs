/*
 * Draws from the epic cards of normal type that are not banned.
 */
using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class MapSlotEffect_GainRandomEpicCard() : MapSlotEffect_GainRandomCardSetBase(CardRarityType.epic);
