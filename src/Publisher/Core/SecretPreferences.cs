/*
 * Keeps each value as Base64 text of nonce, tag and AES-GCM ciphertext, in that order, in
 * Library.Preferences. Numbers and switches are turned into text and take the same path through
 * GetString and SetString. The cipher key is derived anew from Library.Key at each use, so values
 * written under another key read as missing.
 */
using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace com.Qyx.Wexa;

/// <summary>Preferences that nobody reads or changes without the library's key. What does not open counts as missing.</summary>
public static class SecretPreferences
{
    private const int NONCE = 12;
    private const int TAG = 16;

    public static string GetString(string key, string fallback = "")
    {
        string stored = Library.Preferences.GetString(key);
        Span<byte> bytes = new byte[stored.Length];
        // At least 12 + 16 = 28 bytes are needed; exactly 28 hold an empty value. A missing entry
        // decodes to 0 bytes and gives the fallback.
        if (!Convert.TryFromBase64String(stored, bytes, out int length) || length < NONCE + TAG)
            return fallback;
        bytes = bytes[..length];
        byte[] text = new byte[length - NONCE - TAG];
        try
        {
            using var cipher = new AesGcm(CipherKey, TAG);
            // The preference's name is authenticated too, so a value moved to another name does
            // not open.
            cipher.Decrypt(bytes[..NONCE], bytes[(NONCE + TAG)..], bytes[NONCE..(NONCE + TAG)], text, Encoding.UTF8.GetBytes(key));
            return Encoding.UTF8.GetString(text);
        }
        catch (CryptographicException)
        {
            return fallback;
        }
    }

    public static void SetString(string key, string value)
    {
        byte[] text = Encoding.UTF8.GetBytes(value);
        Span<byte> bytes = new byte[NONCE + TAG + text.Length];
        // AES-GCM must not meet the same nonce twice under one key, so each write draws a new one.
        RandomNumberGenerator.Fill(bytes[..NONCE]);
        using var cipher = new AesGcm(CipherKey, TAG);
        cipher.Encrypt(bytes[..NONCE], text, bytes[(NONCE + TAG)..], bytes[NONCE..(NONCE + TAG)], Encoding.UTF8.GetBytes(key));
        Library.Preferences.SetString(key, Convert.ToBase64String(bytes));
    }

    /// <summary>
    /// A missing value comes back as empty text, which does not parse, and so ends in the fallback.
    /// </summary>
    public static int GetInt(string key, int fallback = 0) =>
        int.TryParse(GetString(key), CultureInfo.InvariantCulture, out int value) ? value : fallback;

    public static void SetInt(string key, int value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    public static bool GetBool(string key) => GetInt(key) != 0;

    public static void SetBool(string key, bool value) => SetInt(key, value ? 1 : 0);

    private static byte[] CipherKey => HKDF.DeriveKey(HashAlgorithmName.SHA256, Encoding.UTF8.GetBytes(Library.Key), 32, info: "preferences"u8.ToArray());
}
