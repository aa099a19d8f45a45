using System.Text.Json;
using Files;

namespace Engine;

/// <summary>
/// Small settings by name, kept between starts. A value asked for as another kind than it was set as is absent.
/// </summary>
public sealed class Preferences
{
    private readonly string? file;
    private readonly bool secret;
    private readonly Dictionary<string, object> values = [];
    private bool changed;
    private bool isFailing;

    /// <summary>What is in the file is unknown, and must not be replaced.</summary>
    private bool isUnread;

    /// <summary>Without a file they last as long as the program. A secret file is for this user's eyes only.</summary>
    public Preferences(string? file, bool secret = false)
    {
        this.file = file;
        this.secret = secret;
        if (file is not null && File.Exists(file)) Read(file);
    }

    public int GetInt(string name, int otherwise = 0) => Get(name, otherwise);

    public float GetFloat(string name, float otherwise = 0) => Get(name, otherwise);

    public string GetText(string name, string otherwise = "") => Get(name, otherwise);

    public void SetInt(string name, int value) => Set(name, value);

    public void SetFloat(string name, float value) => Set(name, value);

    public void SetText(string name, string value) => Set(name, value);

    public bool Has(string name) => values.ContainsKey(name);

    public void Remove(string name) => changed |= values.Remove(name);

    public void RemoveAll()
    {
        values.Clear();
        changed = true;
    }

    /// <summary>Writes what has changed, also what an earlier call could not write. The layer does so by itself every few seconds and at the end.</summary>
    /// <param name="canWait">Waits a moment for another program that holds the file.</param>
    public void Save(bool canWait = true)
    {
        if (!changed || file is null || isUnread) return;
        try
        {
            SafeFile.Write(file, Text(), secret, canWait);
            changed = isFailing = false;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            if (!isFailing) Log.Warning($"{file} was not saved yet: {fault.Message}");
            isFailing = true;
        }
    }

    private T Get<T>(string name, T otherwise) => values.TryGetValue(name, out var value) && value is T known ? known : otherwise;

    private void Set(string name, object value)
    {
        if (values.TryGetValue(name, out var known) && known.Equals(value)) return;
        values[name] = value;
        changed = true;
    }

    private string Text()
    {
        using var stream = new MemoryStream();
        using (var json = new Utf8JsonWriter(stream, new JsonWriterOptions { Indented = true }))
        {
            json.WriteStartObject();
            foreach (var (name, value) in values.OrderBy(pair => pair.Key, StringComparer.Ordinal))
            {
                json.WritePropertyName(name);
                if (value is int number) json.WriteNumberValue(number);
                else if (value is string text) json.WriteStringValue(text);
                // A point tells a float from an int when it is read again.
                else json.WriteRawValue(Decimal((float)value));
            }
            json.WriteEndObject();
        }
        return System.Text.Encoding.UTF8.GetString(stream.ToArray());
    }

    private static string Decimal(float value)
    {
        var text = float.IsFinite(value) ? value.ToString("R") : "0.0";
        return text.AsSpan().ContainsAny('.', 'E') ? text : text + ".0";
    }

    private void Read(string from)
    {
        try
        {
            using var json = JsonDocument.Parse(SafeFile.ReadText(from));
            foreach (var entry in json.RootElement.EnumerateObject())
            {
                values[entry.Name] = entry.Value.ValueKind switch
                {
                    JsonValueKind.String => entry.Value.GetString()!,
                    _ when entry.Value.TryGetInt32(out var number) && !entry.Value.GetRawText().Contains('.') => number,
                    _ => entry.Value.GetSingle(),
                };
            }
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            isUnread = true;
            Log.Warning($"{from} can't be opened, so what it holds is missing until the next start: {fault.Message}");
        }
        catch (Exception fault) when (fault is JsonException or InvalidOperationException or FormatException)
        {
            values.Clear();
            Log.Warning($"{from} can't be read, so it starts anew: {fault.Message}");
            KeepBroken(from);
        }
    }

    private static void KeepBroken(string from)
    {
        try
        {
            File.Copy(from, from + ".broken", overwrite: true);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"{from} could not be kept aside: {fault.Message}");
        }
    }
}
