/*
 * Tells apart chests with no IAA, limited IAA and unlimited IAA.
 */
namespace ZarnGame;

public enum IAAInChestType
{
    NoIAA,
    Limited,
    NoLimit,
}
