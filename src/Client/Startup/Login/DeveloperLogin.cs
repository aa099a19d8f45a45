using Engine;

namespace ZarnGame.Client;

/// <summary>An account that the login panel uses instead of the stored one. Its password is sent as it is, without hashing.</summary>
public sealed record DeveloperLogin(LoginType adminLoginType, string adminAccount, string adminPassword)
{
    private static readonly WorldLocal<DeveloperLogin?> OfWorld = new();

    public static DeveloperLogin? Current { get => OfWorld.Value; set => OfWorld.Value = value; }
}
