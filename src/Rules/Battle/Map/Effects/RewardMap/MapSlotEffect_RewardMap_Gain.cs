/*
 * Lists the concrete reward slots, each of which only passes an amount and a weight to the base
 * for its kind of reward. Neither number is stored, so changing one here also changes the slot on
 * maps that already exist. A lower weight is advertised earlier, and weights do not simply follow
 * the amounts.
 */
using ProtoBuf;

namespace ZarnGame;

// The slots that reward maps are made of: amount, then weight. Maps store no more than the class.

[ProtoContract]
public class MapSlotEffect_RewardMap_Gain10Money() : MapSlotEffect_RewardMap_GainMoneyRewardBase(10, 40);

[ProtoContract]
public class MapSlotEffect_RewardMap_Gain20Money() : MapSlotEffect_RewardMap_GainMoneyRewardBase(20, 30);

/// <summary>
/// With weight 100 it is advertised after the 10 and 20 money slots, although it gives more.
/// </summary>
[ProtoContract]
public class MapSlotEffect_RewardMap_Gain50Money() : MapSlotEffect_RewardMap_GainMoneyRewardBase(50, 100);

[ProtoContract]
public class MapSlotEffect_RewardMap_Gain100Money() : MapSlotEffect_RewardMap_GainMoneyRewardBase(100, 20);

[ProtoContract]
public class MapSlotEffect_RewardMap_Gain1000Money() : MapSlotEffect_RewardMap_GainMoneyRewardBase(1000, 5);

[ProtoContract]
public class MapSlotEffect_RewardMap_Gain2Diamond() : MapSlotEffect_RewardMap_GainDiamondRewardBase(2, 30);

[ProtoContract]
public class MapSlotEffect_RewardMap_Gain5Diamond() : MapSlotEffect_RewardMap_GainDiamondRewardBase(5, 25);

[ProtoContract]
public class MapSlotEffect_RewardMap_Gain10Diamond() : MapSlotEffect_RewardMap_GainDiamondRewardBase(10, 10);

/// <summary>
/// Shares the lowest weight, 1, with the epic card slot, so these two come before the others.
/// </summary>
[ProtoContract]
public class MapSlotEffect_RewardMap_Gain100Diamond() : MapSlotEffect_RewardMap_GainDiamondRewardBase(100, 1);

[ProtoContract]
public class MapSlotEffect_RewardMap_Gain1NormalCard() : MapSlotEffect_RewardMap_GainNormalCardRewardBase(1, 40);

/// <summary>
/// Comes after the single normal card, whose weight is 40.
/// </summary>
[ProtoContract]
public class MapSlotEffect_RewardMap_Gain3NormalCard() : MapSlotEffect_RewardMap_GainNormalCardRewardBase(3, 100);

/// <summary>
/// Here the single card has the higher weight, so the slot with three rare cards is advertised
/// first.
/// </summary>
[ProtoContract]
public class MapSlotEffect_RewardMap_Gain1RareCard() : MapSlotEffect_RewardMap_GainRareCardRewardBase(1, 100);

[ProtoContract]
public class MapSlotEffect_RewardMap_Gain3RareCard() : MapSlotEffect_RewardMap_GainRareCardRewardBase(3, 25);

[ProtoContract]
public class MapSlotEffect_RewardMap_Gain1CharCard() : MapSlotEffect_RewardMap_GainCharCardRewardBase(1, 20);

[ProtoContract]
public class MapSlotEffect_RewardMap_Gain3CharCard() : MapSlotEffect_RewardMap_GainCharCardRewardBase(3, 5);

[ProtoContract]
public class MapSlotEffect_RewardMap_Gain1EpicCard() : MapSlotEffect_RewardMap_GainEpicCardRewardBase(1, 1);
