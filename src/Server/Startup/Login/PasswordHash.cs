/*
 * Derives a 32-byte hash from a password and keeps it with its salt and iteration count, from
 * which Matches repeats the derivation.
 */
using System.Security.Cryptography;
using ProtoBuf;

namespace ZarnGame.Server;

/// <summary>A salted PBKDF2 hash. Making and checking one is slow on purpose, so both belong in background work.</summary>
[ProtoContract]
internal sealed class PasswordHash
{
    [ProtoMember(1)] public byte[] Salt { get; init; } = [];

    /// <summary>
    /// Kept with each hash, so a changed server option leaves existing passwords valid.
    /// </summary>
    [ProtoMember(2)] public int Iterations { get; init; }

    [ProtoMember(3)] public byte[] Hash { get; init; } = [];

    public static PasswordHash Create(string password, int iterations)
    {
        // A fresh salt gives equal passwords different hashes.
        var salt = RandomNumberGenerator.GetBytes(16);
        return new PasswordHash { Salt = salt, Iterations = iterations, Hash = Derive(password, salt, iterations) };
    }

    /// <summary>
    /// The comparison's duration doesn't reveal where the hashes differ.
    /// </summary>
    public bool Matches(string password) => CryptographicOperations.FixedTimeEquals(Hash, Derive(password, Salt, Iterations));

    private static byte[] Derive(string password, byte[] salt, int iterations) =>
        Rfc2898DeriveBytes.Pbkdf2(password, salt, iterations, HashAlgorithmName.SHA512, outputLength: 32);
}
