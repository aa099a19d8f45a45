using System.Text;
using ProtoBuf;

namespace ZarnGame.Ui;

public partial class ClientLocalData
{
    public void ClientFlagsSetToPlayerPref()
    {
        using var stream = new MemoryStream();
        Serializer.Serialize(stream, clientFlagTable);
        var bytes = stream.ToArray();
        var text = Encoding.UTF8.GetString(bytes);
        // Entries of 128 bytes and more have lengths that are no text.
        var isText = Encoding.UTF8.GetBytes(text).AsSpan().SequenceEqual(bytes);
        Preferences.SetText(CLIENT_FLAG_KEY, isText ? text : Convert.ToBase64String(bytes));
    }

    /// <summary>A text that can't be read changes nothing.</summary>
    public void ClientFlagsLoadFromPlayerPref()
    {
        var text = Preferences.GetText(CLIENT_FLAG_KEY);
        if (text == "") return;
        try
        {
            // The old text form starts with the first field's tag, a line feed, which Base64 never contains.
            var bytes = text[0] == '\n' ? Encoding.UTF8.GetBytes(text) : Convert.FromBase64String(text);
            clientFlagTable = Serializer.Deserialize<Dictionary<string, string>>(bytes.AsSpan());
        }
        catch (Exception fault) when (fault is FormatException or ProtoException or IOException or OverflowException)
        {
            Engine.Log.Warning($"The stored flags can't be read: {fault.Message}");
        }
    }
}
