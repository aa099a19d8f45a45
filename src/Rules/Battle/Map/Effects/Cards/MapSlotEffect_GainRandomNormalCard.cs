/*
 * Draws from the normal-rarity cards of normal type that are not banned.
 */
using ProtoBuf;

namespace ZarnGame;

[ProtoContract]
public class MapSlotEffect_GainRandomNormalCard() : MapSlotEffect_GainRandomCardSetBase(CardRarityType.normal);
