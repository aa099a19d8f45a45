namespace ZarnGame;

public enum EArenaType
{
    Standard,
    FFA,
}
