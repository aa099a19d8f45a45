/*
 * Checks how the query of a reward callback is parsed into `AdKitCallbackData` and copied into a
 * database record.
 */
using System.Text;

namespace ZarnGame;

public class AdCallbackTests
{
    [Fact]
    public void ARewardUrlFillsTheRecordAndGivesWhatWasSigned()
    {
        // What was signed is the query up to `&signature`, in its order and unchanged, or
        // verifying would fail.
        const string Signed = "ad_unit=77&ad_network=5450213213286189855&reward_amount=5&reward_item=sixHour2&timestamp=86400000&transaction_id=a1B&user_id=42";
        var data = new AdKitCallbackData($"https://example.org/reward?{Signed}&signature=ab-_cd&key_id=9");
        var record = new RewardedAdRecordDBEntity();

        record.SetServerCallback(data, default);

        Assert.Equal(("AdKit", "77", "sixHour", 5, "a1B"), (record.AdNetwork, record.AdUnitId, record.RewardItem, record.RewardAmount, record.TransactionId));
        Assert.Equal(DateTime.UnixEpoch.AddDays(1), record.ServerTimeStamp);
        // The URL-safe signature becomes plain Base64: - turns into +, _ into /, and two = pad six
        // characters to eight.
        Assert.Equal(("ab+/cd==", "9", "42", Signed), (data.Signature, data.KeyId, data.UserId, Encoding.UTF8.GetString(data.DataToVerify)));
    }

    [Fact]
    public void MissingAndOversizedFieldsGiveDefaults()
    {
        // The amount exceeds an int and the timestamp exceeds what a `DateTime` can hold; both
        // fall back instead of throwing.
        var data = new AdKitCallbackData("https://example.org/reward?ad_network=1&reward_amount=99999999999&timestamp=999999999999999999");

        Assert.Equal(("Unknown", 0, DateTime.UnixEpoch, null), (data.AdNetwork, data.RewardAmount, data.TimeStamp, data.Signature));
        Assert.Empty(data.DataToVerify);
    }
}
