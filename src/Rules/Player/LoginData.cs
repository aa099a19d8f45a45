using ProtoBuf;

namespace ZarnGame;

/// <summary>What a player logs in with.</summary>
[ProtoContract]
public class LoginData
{
    private string? passwordHash;

    [ProtoMember(10)] public string PlayerKey { get; set; } = "";
    [ProtoMember(20)] public string Pwd { get; set; } = "";
    [ProtoMember(30)] public string LoginToken { get; set; } = "";
    [ProtoMember(40)] public LoginType LoginMethod { get; set; }
    [ProtoMember(1020)] public string lastMachineCode { get; set; } = "";
    [ProtoMember(1050)] public string lastGameVersion { get; set; } = "";
    [ProtoMember(1060)] public string loginLanguage { get; set; } = "";
    [ProtoMember(1070)] public bool music_on { get; set; }
    [ProtoMember(1080)] public string clientIP { get; set; } = "";
    [ProtoMember(1090)] public string deeplinkPath { get; set; } = "";
    [ProtoMember(1100)] public string beaconToken { get; set; } = "";
    public string email { get; set; } = "";

    /// <summary>Replaces the password by the hash that is sent for it. A record is hashed once, however often it logs in.</summary>
    public void HashPassword()
    {
        if (Pwd != passwordHash) Pwd = passwordHash = ConvertToHashedString.StringToSha256ToB64(LoginToken.ToLowerInvariant() + Pwd);
    }

    public LoginData Clone() => (LoginData)MemberwiseClone();
}
