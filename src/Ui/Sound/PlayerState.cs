namespace ZarnGame.Ui;

/// <summary>The states of a token's animation; its triggers have the members' names.</summary>
public enum PlayerState
{
    Idle = 0,
    Move2 = 1,
    AtkUp = 2,
    AtkGen = 3,
    AtkDown = 4,
    Hurt = 5,
    Freeze = 6,
    Sleepwalk = 7,
    Happy = 8,
    Dislike = 9,
    Win = 10,
    Lose = 11,
    Sad = 12,
    DisFreeze = 13,
    DisSleepwalk = 14,
    MAX = 15,
}
