/*
 * Ties one card id to each class and leaves the giving to MapSlotEffect_GainCardBase. The classes
 * stay separate because a map stores only the number of the effect's class, listed in
 * MapSlotEffectBase; the card id is no ProtoMember and is set by the constructor.
 * MapSlotEffectGetter creates one instance of each class, so GameDefinitions must be available by
 * then. A further card slot needs a class with a parameterless constructor and its own
 * ProtoInclude number on the base.
 */
using ProtoBuf;

namespace ZarnGame;

// The slots that give a certain card differ in nothing but the card.

[ProtoContract]
public class MapSlotEffect_GainBasicBomb() : MapSlotEffect_GainCardBase(GameDefinitions.Instance.CARD_ID_BasicBomb);

[ProtoContract]
public class MapSlotEffect_GainMissile() : MapSlotEffect_GainCardBase(GameDefinitions.Instance.CARD_ID_Missile);

[ProtoContract]
public class MapSlotEffect_GainStepControl() : MapSlotEffect_GainCardBase(GameDefinitions.Instance.CARD_ID_StepControl);

[ProtoContract]
public class MapSlotEffect_GainRoadBlock() : MapSlotEffect_GainCardBase(GameDefinitions.Instance.CARD_ID_RoadBlock);

[ProtoContract]
public class MapSlotEffect_GainFireTrap() : MapSlotEffect_GainCardBase(GameDefinitions.Instance.CARD_ID_FireTrap);

[ProtoContract]
public class MapSlotEffect_GainTrapFreezeCard() : MapSlotEffect_GainCardBase(GameDefinitions.Instance.CARD_ID_TrapFreezeCard);

[ProtoContract]
public class MapSlotEffect_GainBombSuper() : MapSlotEffect_GainCardBase(GameDefinitions.Instance.CARD_ID_BombSuper);

[ProtoContract]
public class MapSlotEffect_GainHelmet() : MapSlotEffect_GainCardBase(GameDefinitions.Instance.CARD_ID_Helmet);

[ProtoContract]
public class MapSlotEffect_GainStunGun() : MapSlotEffect_GainCardBase(GameDefinitions.Instance.CARD_ID_StunGun);

[ProtoContract]
public class MapSlotEffect_GainBombCannon() : MapSlotEffect_GainCardBase(GameDefinitions.Instance.CARD_ID_BombCannon);

[ProtoContract]
public class MapSlotEffect_GainAirdrop() : MapSlotEffect_GainCardBase(GameDefinitions.Instance.CARD_ID_Airdrop);

[ProtoContract]
public class MapSlotEffect_GainSpring() : MapSlotEffect_GainCardBase(GameDefinitions.Instance.CARD_ID_Spring);
