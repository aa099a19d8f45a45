namespace ZarnGame;

/// <summary>How a player proves who they are.</summary>
public enum LoginType
{
    None = 0,
    Normal = 1,
    Quick = 2,
    SocialNet = 3,
    AppleSignIn = 4,
    Preserverd = 100,
}
