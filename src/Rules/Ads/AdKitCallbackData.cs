using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace ZarnGame;

/// <summary>
/// The fields of the URL with which an ad network reports a reward; a missing field is <c>null</c>. Nothing here verifies the signature, so no
/// endpoint may act on such a URL.
/// </summary>
public sealed class AdKitCallbackData(string url)
{
    private static readonly Dictionary<string, string> AdNetworkTable = new()
    {
        ["15586990674969969776"] = "NetworkA",
        ["5450213213286189855"] = "AdKit",
        ["1063618907739174004"] = "NetworkB ",
        ["2873236629771172317"] = "NetworkC",
        ["10568273599589928883"] = "SocialNet Audience Network",
        ["8914788932458531264"] = "NetworkD",
        ["4839637394546996422"] = "NetworkE",
        ["7681903010231960328"] = "NetworkF",
        ["7505118203095108657"] = "NetworkG",
        ["8450873672465271579"] = "NetworkH",
        ["9383070032774777750"] = "NetworkI",
        ["7295217276740746030"] = "NetworkJ",
        ["4970775877303683148"] = "Oskra Ads",
        ["1953547073528090325"] = "NetworkK",
    };

    public Uri uri { get; } = new(url);

    /// <summary>Not read from the URL.</summary>
    public string? customData { get; set; }

    public string AdNetwork => AdNetworkTable.GetValueOrDefault(Field("ad_network") ?? "", "Unknown");

    public string? AdUnit => Field("ad_unit");

    public int RewardAmount => NumberOf(Field("reward_amount"));

    public string? RewardItem => Field("reward_item", "[a-zA-Z]+");

    public string? TransactionId => Field("transaction_id", "[0-9a-zA-Z]+");

    public string? UserId => Field("user_id");

    public string? KeyId => Field("key_id");

    public int SerialNumber => NumberOf(customData);

    /// <summary>In UTC; the start of 1970 if the URL has no usable time stamp.</summary>
    public DateTime TimeStamp =>
        long.TryParse(Field("timestamp"), CultureInfo.InvariantCulture, out long ms) && ms <= DateTimeOffset.MaxValue.ToUnixTimeMilliseconds()
            ? DateTimeOffset.FromUnixTimeMilliseconds(ms).UtcDateTime
            : DateTime.UnixEpoch;

    /// <summary>In standard Base64 with padding; the URL carries the URL-safe form.</summary>
    public string? Signature => Field("signature", "[^&]+(?=&)")?.Trim().ReplaceLineEndings("").Replace('_', '/').Replace('-', '+') is { } text
        ? text.PadRight((text.Length + 3) / 4 * 4, '=')
        : null;

    /// <summary>The query up to the signature; empty if there is no signature.</summary>
    public byte[] DataToVerify => uri.Query.IndexOf("&signature=", StringComparison.Ordinal) is > 0 and var end
        ? Encoding.UTF8.GetBytes(uri.Query[1..end].Trim().ReplaceLineEndings(""))
        : [];

    private string? Field(string name, string value = "[0-9]+") => Regex.Match(url, $"{name}=({value})") is { Success: true } match
        ? match.Groups[1].Value
        : null;

    private static int NumberOf(string? text) => int.TryParse(text, CultureInfo.InvariantCulture, out int number) ? number : 0;
}
