using System.Security.Cryptography.X509Certificates;
using Files;

namespace Relay;

/// <summary>Trust on first use: a text file with one line "address fingerprint" for each server that this client has met.</summary>
public sealed class KnownServers(string folder)
{
    public const string FileName = "known-servers.txt";

    private readonly Lock gate = new();

    public string FilePath { get; } = Path.GetFullPath(Path.Combine(folder, FileName));

    /// <summary>Accepts the certificate that is remembered for the address, or remembers the first one.</summary>
    /// <returns><c>null</c> if it is accepted; otherwise a message for the player.</returns>
    /// <exception cref="IOException">The file can't be read or written, so nothing can be trusted.</exception>
    public string? Check(string address, X509Certificate certificate)
    {
        address = address.ToLowerInvariant();
        var fingerprint = ServerCertificate.FingerprintOf(certificate);
        lock (gate)
        {
            var lines = SafeFile.ReadLines(FilePath);
            if (Array.Find(lines, line => line.StartsWith(address + " ", StringComparison.Ordinal)) is { } known)
            {
                return known[address.Length..].Trim() == fingerprint
                    ? null
                    : $"The server at {address} has another certificate than before, so somebody may be posing as it. " +
                      $"If its operator confirms the fingerprint {fingerprint}, delete the address's line in {FilePath} and connect again.";
            }
            Directory.CreateDirectory(folder);
            SafeFile.WriteLines(FilePath, [.. lines, $"{address} {fingerprint}"]);
            return null;
        }
    }
}
