namespace ZarnGame.Client;

/// <summary>A chest among the other items of a package.</summary>
public class ShopItemContent_CardLikeChest : ShopItemContent_Chest;
