namespace ZarnGame;

/// <summary>The privilege that stands in for an ad where the placement allows it.</summary>
public class Subscription_SkipAdGOP() : Subscription_BaseGOP("SkipAd");
