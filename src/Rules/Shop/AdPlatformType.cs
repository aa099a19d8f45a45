/*
 * Names the ad platforms, numbered 0 and 1 by their order.
 */
namespace ZarnGame;

public enum AdPlatformType
{
    AdKit,
    OskraAds,
}
