/*
 * Draws from the rare cards of normal type that are not banned.
 */
using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class MapSlotEffect_GainRandomRareCard() : MapSlotEffect_GainRandomCardSetBase(CardRarityType.rare);
