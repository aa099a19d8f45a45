using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>Credentials by login method and the hash of the login token. They are kept apart from the accounts, so no answer can carry them.</summary>
internal sealed class LoginTable() : RecordTable<string, LoginRecord>("logins")
{
    /// <summary>Account names ignore case, as does the hash that the client makes of the password.</summary>
    public static string KeyOf(LoginData login) =>
        $"{(int)login.LoginMethod}:{ConvertToHashedString.StringToSha256ToB64(login.LoginToken.ToLowerInvariant())}";
}

[ProtoContract]
internal sealed class LoginRecord
{
    [ProtoMember(1)] public string PlayerKey { get; init; } = "";

    [ProtoMember(2, IsRequired = true)] public PasswordHash Password { get; init; } = new();
}
