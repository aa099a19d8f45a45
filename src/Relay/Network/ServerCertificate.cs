using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using Files;

namespace Relay;

/// <summary>The self-signed certificate by which clients recognise a server, on its links and on any HTTPS endpoint beside them.</summary>
public static class ServerCertificate
{
    public const string FileName = "server.pfx";

    /// <summary>Reads the folder's certificate. At the first start it is made, and stored readable by this user alone.</summary>
    /// <exception cref="IOException">The file is damaged. It is never replaced, because every client would refuse the new one.</exception>
    public static X509Certificate2 LoadOrCreate(string folder)
    {
        var path = Path.GetFullPath(Path.Combine(folder, FileName));
        if (!File.Exists(path)) Create(path);
        try
        {
            return X509CertificateLoader.LoadPkcs12(File.ReadAllBytes(path), password: null);
        }
        catch (CryptographicException fault)
        {
            throw new IOException($"{path} is damaged. Restore it from a backup, or delete it; all players must then trust the new certificate.", fault);
        }
    }

    public static string FingerprintOf(X509Certificate certificate) => certificate.GetCertHashString(HashAlgorithmName.SHA256);

    private static void Create(string path)
    {
        using var key = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        // Clients check the fingerprint, not the dates.
        using var certificate = new CertificateRequest("CN=Tolvane Fight server", key, HashAlgorithmName.SHA256)
            .CreateSelfSigned(DateTimeOffset.UtcNow.AddDays(-1), DateTimeOffset.UtcNow.AddYears(100));
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        SafeFile.TryCreate(path, certificate.Export(X509ContentType.Pkcs12), secret: true);
    }
}
