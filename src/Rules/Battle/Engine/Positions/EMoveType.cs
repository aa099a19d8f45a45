/*
 * Tells a sliding move from a jump; Slide is the default.
 */
namespace ZarnGame;

public enum EMoveType
{
    Slide = 0,
    Jump = 1,
}
