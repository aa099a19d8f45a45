/*
 * Tells normal cards from secrets; Normal is the default value.
 */
namespace ZarnGame;

public enum ECardFuncType
{
    Normal,
    Secret,
}
